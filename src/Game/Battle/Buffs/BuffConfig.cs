namespace Game.Battle;

/// <summary>
/// The data row of a buff, which the hero may choose during a run. The skill that it names defines what its numbers mean.
/// </summary>
public sealed class BuffConfig : NSConfigObject
{
    public string? name { get; private set; }

    public string? desc { get; private set; }

    /// <summary>The skill's class name; if it is empty, "BuffSkill" with the row's id.</summary>
    public string? className { get; private set; }

    /// <summary>The slot of the weapon skill that the buff affects, from 1; 0 for none.</summary>
    public int skillOrder { get; private set; }

    public int count { get; private set; }

    public int count1 { get; private set; }

    public double rate { get; private set; }

    public int aCount { get; private set; }

    public double aRate { get; private set; }

    public double aRate1 { get; private set; }

    /// <summary>Seconds.</summary>
    public float time { get; private set; }

    public float aTime { get; private set; }

    public BulletConfig? bullet { get; private set; }

    /// <summary>The battle property that the buff changes.</summary>
    public string? property { get; private set; }

    /// <summary>Whether the buff is only offered in the trial of its weapon.</summary>
    public bool isBlack { get; private set; }

    /// <summary>The weapons for which the buff is offered.</summary>
    public List<string> tagList { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
        desc = parameters.stringValue("desc", null);
        className = parameters.stringValue("className", null);
        skillOrder = parameters.intValue("skillOrder");
        count = parameters.intValue("count");
        count1 = parameters.intValue("count1");
        rate = parameters.doubleValue("rate");
        aCount = parameters.intValue("aCount");
        aRate = parameters.doubleValue("aRate");
        aRate1 = parameters.doubleValue("aRate1");
        time = parameters.floatValue("time");
        aTime = parameters.floatValue("aTime");
        bullet = BulletDataHandler.Find(parameters.intValue("bullet", IC.NotFound));
        property = parameters.stringValue("property", null);
        isBlack = parameters.boolValue("isBlack");
        tagList = [];
        for (var i = 1; parameters.stringValue($"tag{i}", null) is { Length: > 0 } tag; i++)
            tagList.Add(tag);
    }
}
