namespace Game.Meta;

/// <summary>A title: its text, its background plate, and where the player gets it.</summary>
public sealed class PlayerTitleConfig : NSConfigObject
{
    public string? title { get; private set; }

    /// <summary>The number of the still plate; -1 for none.</summary>
    public int bgId { get; private set; }

    /// <summary>The number of the animated plate, which is used if there is no still one; -1 for none.</summary>
    public int saId { get; private set; }

    /// <summary>Whether every player has it forever.</summary>
    public bool unlocked { get; private set; }

    /// <summary>Where the player gets it, see <see cref="DressChannel"/>.</summary>
    public string? channel { get; private set; }

    public double gemCost { get; private set; }

    public string? color { get; private set; }

    public string? desc { get; private set; }

    public string? strokeColor { get; private set; }

    public string bgUrl => $"ui://TitleCommonUI/titleBg{bgId}";

    public string saName => $"eft_title_{saId}";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        title = parameters.stringValue("title", null);
        bgId = parameters.intValue("bg", IC.NotFound);
        saId = parameters.intValue("saId", IC.NotFound);
        unlocked = parameters.boolValue("unlocked");
        channel = parameters.stringValue("channel", null);
        gemCost = parameters.doubleValue("gemCost");
        color = parameters.stringValue("color", null);
        desc = parameters.stringValue("desc", null);
        strokeColor = parameters.stringValue("strokeColor", null);
    }
}
