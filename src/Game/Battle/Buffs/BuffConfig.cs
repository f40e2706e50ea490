namespace Game.Battle;

/// <summary>
/// The data row of a buff, which the hero may choose during a run. The skill that it names defines what its numbers mean.
/// </summary>
public sealed partial class BuffConfig : NSConfigObject
{
    [Read] public string? name { get; private set; }

    [Read] public string? desc { get; private set; }

    /// <summary>The skill's class name; if it is empty, "BuffSkill" with the row's id.</summary>
    [Read] public string? className { get; private set; }

    /// <summary>The slot of the weapon skill that the buff affects, from 1; 0 for none.</summary>
    [Read] public int skillOrder { get; private set; }

    [Read] public int count { get; private set; }

    [Read] public int count1 { get; private set; }

    [Read] public double rate { get; private set; }

    [Read] public int aCount { get; private set; }

    [Read] public double aRate { get; private set; }

    [Read] public double aRate1 { get; private set; }

    /// <summary>Seconds.</summary>
    [Read] public float time { get; private set; }

    [Read] public float aTime { get; private set; }

    public BulletConfig? bullet { get; private set; }

    /// <summary>The battle property that the buff changes.</summary>
    [Read] public string? property { get; private set; }

    /// <summary>Whether the buff is only offered in the trial of its weapon.</summary>
    [Read] public bool isBlack { get; private set; }

    /// <summary>The weapons for which the buff is offered.</summary>
    public List<string> tagList { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        bullet = BulletDataHandler.Find(parameters.intValue("bullet", IC.NotFound));
        tagList = [];
        for (var i = 1; parameters.stringValue($"tag{i}", null) is { Length: > 0 } tag; i++)
            tagList.Add(tag);
    }
}
