namespace Game.Events;

/// <summary>A task of a live event: a chain of steps that count the same thing. A filter of -1 lets everything through.</summary>
public partial class HDTaskConfig : NSConfigObject
{
    /// <summary>Source text with gaps such as "[count]".</summary>
    [Read] public string? desc { get; private set; }

    [Read] public List<HDTaskSingleConfig> list { get; private set; } = [];

    /// <summary>Only stages beyond this one count.</summary>
    [Read] public int stage { get; private set; } = -1;

    [Read] public int trial { get; private set; } = -1;

    /// <summary>The least quality that counts.</summary>
    [Read] public int quality { get; private set; } = -1;

    [Read] public int book { get; private set; } = -1;

    public int weaponType { get; private set; }

    /// <summary>The time of day from which the task counts, in seconds after midnight.</summary>
    [Read] public int startDayTime { get; private set; } = -1;

    [Read] public int stopDayTime { get; private set; } = -1;

    /// <summary>Without one, the task lasts the whole run.</summary>
    [Read] public UpdateTimeType resetType { get; private set; } = UpdateTimeType.None;

    /// <summary>One of <see cref="TaskType"/>.</summary>
    public int type { get; private set; }

    /// <summary>One of <see cref="Cal"/>.</summary>
    public int cal { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        type = TaskType.GetType(parameters.stringValue("type", null));
        cal = Cal.Cals.GetValueOrDefault(parameters.stringValue("cal", null) ?? "", Cal.Add);
        weaponType = parameters.stringValue("weaponType", null) is { } key ? WeaponCategory.GetWeaponByKey(key)?.id ?? -1 : -1;
    }
}

/// <summary>One step of a chained task.</summary>
public sealed partial class HDTaskSingleConfig : NSConfigObject
{
    [Read] public string? name { get; private set; }

    /// <summary>The count that completes the step.</summary>
    [Read] public double count { get; private set; }

    /// <summary>The points that the step pays.</summary>
    [Read] public int active { get; private set; }

    /// <summary>The threshold of the counting rule.</summary>
    [Read] public double index { get; private set; }

    /// <summary>The ids of the chests that count; all chests if it is empty.</summary>
    [Read] public List<int> chestId { get; private set; } = [];
}
