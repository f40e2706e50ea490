using EducationUI;

namespace BattlePassUI;

/// <summary>A page of the pass window.</summary>
public interface IBPNode
{
    /// <summary>Called once, when its tab is first selected.</summary>
    void reload(EducationNode educationNode, string module);

    void getFocus();

    void removeFocus();
}
