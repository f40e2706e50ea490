namespace Game.Battle;

/// <summary>A unit's values in this battle.</summary>
public partial class UnitIns : NSObject
{
    /// <summary>The class of the instances of each <see cref="UnitGroup"/>.</summary>
    public static readonly Dictionary<int, string> ClassNames = new()
    {
        [UnitGroup.Hero] = "HeroIns",
        [UnitGroup.Foe] = "FoeIns",
        [UnitGroup.Npc] = "FoeIns",
    };

    /// <summary>The unit with these values, while it is in the field.</summary>
    public InsUnit? unit { get; set; }

    /// <summary>Whether the values come from a saved battle.</summary>
    public virtual bool loadByRecord => false;

    public static string GetClassName(int group) => ClassNames.GetValueOrDefault(group, nameof(UnitIns));

    public virtual void start(UnitInsParameters parameters)
    {
        if (loadByRecord)
            reloadDataByData(parameters);
        else
            reloadDataByConfig(parameters);
    }

    public virtual void stop() => unit = null;

    public virtual void reloadDataByConfig(UnitInsParameters parameters) { }

    public virtual void reloadDataByData(UnitInsParameters parameters) { }
}
