namespace Game.Events;

/// <summary>A task of a live event: a chain of steps that count the same thing. A filter of -1 lets everything through.</summary>
public class HDTaskConfig : NSConfigObject
{
    /// <summary>Source text with gaps such as "[count]".</summary>
    public string? desc { get; private set; }

    public List<HDTaskSingleConfig> list { get; private set; } = [];

    /// <summary>Only stages beyond this one count.</summary>
    public int stage { get; private set; }

    public int trial { get; private set; }

    /// <summary>The least quality that counts.</summary>
    public int quality { get; private set; }

    public int book { get; private set; }

    public int weaponType { get; private set; }

    /// <summary>The time of day from which the task counts, in seconds after midnight.</summary>
    public int startDayTime { get; private set; }

    public int stopDayTime { get; private set; }

    /// <summary>One of <see cref="UpdateTimeType"/>; -1 for a task that lasts the whole run.</summary>
    public int resetType { get; private set; }

    /// <summary>One of <see cref="TaskType"/>.</summary>
    public int type { get; private set; }

    /// <summary>One of <see cref="Cal"/>.</summary>
    public int cal { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        desc = parameters.stringValue("desc", null);
        list = parameters.objectListValue<HDTaskSingleConfig>("list");
        stage = parameters.intValue("stage", -1);
        trial = parameters.intValue("trial", -1);
        quality = parameters.intValue("quality", -1);
        book = parameters.intValue("book", -1);
        startDayTime = parameters.intValue("startDayTime", -1);
        stopDayTime = parameters.intValue("stopDayTime", -1);
        resetType = parameters.intValue("resetType", -1);
        type = TaskType.GetType(parameters.stringValue("type", null));
        cal = Cal.Cals.GetValueOrDefault(parameters.stringValue("cal", null) ?? "", Cal.Add);
        weaponType = parameters.stringValue("weaponType", null) is { } key ? WeaponCategory.GetWeaponByKey(key)?.id ?? -1 : -1;
    }
}

/// <summary>One step of a chained task.</summary>
public sealed class HDTaskSingleConfig : NSConfigObject
{
    public string? name { get; private set; }

    /// <summary>The count that completes the step.</summary>
    public double count { get; private set; }

    /// <summary>The points that the step pays.</summary>
    public int active { get; private set; }

    /// <summary>The threshold of the counting rule.</summary>
    public double index { get; private set; }

    /// <summary>The ids of the chests that count; all chests if it is empty.</summary>
    public List<int> chestId { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
        count = parameters.doubleValue("count");
        active = parameters.intValue("active");
        index = parameters.doubleValue("index");
        chestId = parameters.intListValue("chestId") ?? [];
    }
}
