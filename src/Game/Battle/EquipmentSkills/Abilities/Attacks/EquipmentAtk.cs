namespace Game.Battle;

/// <summary>What a weapon adds to the hero's normal attacks. It has no levels and never shows its name.</summary>
public class EquipmentAtk : EquipmentPassiveSkill
{
    public EquipmentAtkInstance atk { get; private set; } = null!;

    public override void reloadParam(Dictionary<string, object?>? parameters)
    {
        base.reloadParam(parameters);
        atk = Given<EquipmentAtkInstance>(parameters, "atk");
    }

    protected override void ShowName() { }
}
