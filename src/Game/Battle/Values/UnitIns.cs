namespace Game.Battle;

/// <summary>What a unit is worth in this battle.</summary>
public class UnitIns : NSObject
{
    /// <summary>By <see cref="UnitGroup"/>: the class of which its units have theirs.</summary>
    public static readonly Dictionary<int, string> ClassNames = new()
    {
        [UnitGroup.Hero] = "HeroIns",
        [UnitGroup.Foe] = "FoeIns",
        [UnitGroup.Npc] = "FoeIns",
    };

    /// <summary>Whose instance it is, while that one is on the field.</summary>
    public InsUnit? unit { get; set; }

    public virtual bool active => true;

    /// <summary>Comes from a saved battle.</summary>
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

    public virtual void reset(UnitInsParameters parameters) { }

    public virtual void reloadDataByConfig(UnitInsParameters parameters) { }

    public virtual void reloadDataByData(UnitInsParameters parameters) { }

    /// <summary>Writes what a later run needs to go on from here.</summary>
    public virtual void record(bool byRecord = true) { }

    public void recordLater() { }
}
