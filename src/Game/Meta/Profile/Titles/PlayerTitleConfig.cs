namespace Game.Meta;

/// <summary>A title: its text, its background plate, and where the player gets it.</summary>
public sealed partial class PlayerTitleConfig : NSConfigObject
{
    [Read] public string? title { get; private set; }

    /// <summary>The number of the still plate; -1 for none.</summary>
    [Read("bg")] public int bgId { get; private set; } = IC.NotFound;

    /// <summary>The number of the animated plate, which is used if there is no still one; -1 for none.</summary>
    [Read] public int saId { get; private set; } = IC.NotFound;

    /// <summary>Whether every player has it forever.</summary>
    [Read] public bool unlocked { get; private set; }

    /// <summary>Where the player gets it, see <see cref="DressChannel"/>.</summary>
    [Read] public string? channel { get; private set; }

    [Read] public double gemCost { get; private set; }

    [Read] public string? color { get; private set; }

    [Read] public string? desc { get; private set; }

    [Read] public string? strokeColor { get; private set; }

    public string bgUrl => $"ui://TitleCommonUI/titleBg{bgId}";

    public string saName => $"eft_title_{saId}";
}
