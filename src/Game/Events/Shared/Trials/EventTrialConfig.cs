namespace Game.Events;

/// <summary>An event around a trial of its own.</summary>
public abstract class EventTrialConfig : NSConfigObject
{
    public bool display { get; private set; }

    public HDAppearanceConfig appearance { get; private set; } = null!;

    public string name { get; private set; } = "";

    public int order { get; private set; }

    /// <summary>Its row in open.json.</summary>
    public int open { get; private set; }

    public List<string> activeModule { get; private set; } = [];

    /// <summary>What is earned in its trial and spent in its window.</summary>
    public int resourceType { get; private set; }

    /// <summary>The trial, as a <see cref="ChapterMode"/>.</summary>
    public int trial { get; private set; }

    /// <summary>On so many days of a run he may enter it.</summary>
    public int maxDay { get; private set; }

    /// <summary>The text behind the rules button.</summary>
    public string? rules { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (display, name, order) = (parameters.boolValue("display", true), parameters.stringValue("name", ""), parameters.intValue("order"));
        appearance = parameters.objectValue<HDAppearanceConfig>("appearance");
        (open, activeModule) = (parameters.intValue("open"), parameters.stringListValue("activeModule"));
        (resourceType, trial) = (parameters.intValue("resourceType"), parameters.intValue("trial"));
        (maxDay, rules) = (parameters.intValue("maxDay"), parameters.stringValue("rules", null));
    }
}
