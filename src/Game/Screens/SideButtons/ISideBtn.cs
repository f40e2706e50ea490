using EducationUI;

namespace Game.Screens;

/// <summary>A button at the side of the battle. It knows itself when it is to be seen, and its column makes room.</summary>
public interface ISideBtn
{
    /// <summary>Raised when it has appeared or gone.</summary>
    Action? visibleChangeEvent { get; set; }

    /// <summary>None for a button without a badge.</summary>
    RedPointObj? redPointObj { get; }

    void reload(EducationNode educationNode);
}
