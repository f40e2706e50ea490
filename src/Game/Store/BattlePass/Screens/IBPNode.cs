using EducationUI;

namespace BattlePassUI;

/// <summary>A page of the pass window.</summary>
public interface IBPNode
{
    /// <summary>Once, when its tab is first chosen.</summary>
    void reload(EducationNode educationNode, string module);

    void getFocus();

    void removeFocus();
}
