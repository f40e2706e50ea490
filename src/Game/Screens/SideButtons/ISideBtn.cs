using EducationUI;

namespace Game.Screens;

/// <summary>A button at the side of the battle. It decides itself when it is visible, and its column is arranged accordingly.</summary>
public interface ISideBtn
{
    /// <summary>Raised when it has appeared or disappeared.</summary>
    Action? visibleChangeEvent { get; set; }

    /// <summary>Null for a button without a badge.</summary>
    RedPointObj? redPointObj { get; }

    void reload(EducationNode educationNode);
}
