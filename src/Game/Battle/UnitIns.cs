using Game.Core;

namespace Game.Battle;

/// <summary>What a unit is worth in this battle.</summary>
// TODO: health - records
public class UnitIns : NSObject
{
    /// <summary>Whose instance it is, while that one is on the field.</summary>
    public InsUnit? unit { get; set; }

    /// <summary>The class of which units of a group have theirs.</summary>
    public static string GetClassName(int group) => group switch
    {
        UnitGroup.Hero => "HeroIns",
        UnitGroup.Foe or UnitGroup.Npc => "FoeIns",
        _ => "UnitIns",
    };

    public virtual void start(UnitInsParameters parameters) { }

    public virtual void stop() => unit = null;
}
