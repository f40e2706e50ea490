using System.Numerics;
using Engine.UI;

namespace EducationUI;

/// <summary>What foes leave behind flies to its place on the screen.</summary>
// TODO: main screen - the pieces and their way
public partial class EducationNode
{
    /// <param name="startPos">On this screen.</param>
    public void runBattleGoldCollectAnimation(Vector2 startPos, bool isBoss, UIObject? targetNode = null, int count = 3) { }

    public void runBattleBattleGoldCollectAnimation(Vector2 startPos, bool isBoss, UIObject? targetNode = null, int count = 3) { }

    public void runBattleHonorCollectAnimation(Vector2 startPos, bool isBoss, UIObject? targetNode = null, int count = 3) { }

    public void runBattleInternalForceCollectAnimation(Vector2 startPos, bool isBoss, UIObject? targetNode = null, int count = 3) { }
}
