using Game.Battle.Heroes;

namespace Game.Meta.Equipments;

/// <summary>A piece of equipment in battle.</summary>
// TODO: weapon skills - the state of each
public partial class EquipmentIns(EquipmentInstance data)
{
    public EquipmentConfig config { get; } = data.config;

    public EquipmentInstance instance { get; } = data;

    /// <summary>Multiplies the strikes that a skill needs.</summary>
    public int triggerCountRate { get; private set; } = 1;

    /// <summary>What is seen of it.</summary>
    public SkinIns? skinIns { get; set; }

    /// <summary>The hero has what it gives.</summary>
    public bool enabled { get; set; }

    public void start() => triggerCountRate = 1;

    public void stop() => setTriggerCountRate(1);

    public void setTriggerCountRate(int rate) => triggerCountRate = rate;
}
