using EducationUI;

namespace Game.Screens;

/// <summary>A button at the side of the battle. It decides itself when it is visible, and its column is arranged accordingly.</summary>
public interface ISideBtn
{
    /// <summary>Raised when it has appeared or disappeared.</summary>
    Action? visibleChangeEvent { get; set; }

    /// <summary>Null for a button without a badge.</summary>
    RedPointObj? redPointObj { get; }

    /// <summary>Whether it shows a red dot: something free waits behind it.</summary>
    bool isCalling { get; }

    void reload(EducationNode educationNode);
}
