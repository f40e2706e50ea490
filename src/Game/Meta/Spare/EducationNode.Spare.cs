/*
 * Starts the flying-icon animations for collected resources and leads from a task type to its page
 * or window. The animation methods only choose the resource, the end points and the size of the
 * burst, then hand over to the shared ones.
 */
using static Game.Meta.TaskType;

namespace EducationUI;

partial class EducationNode
{
    public bool inAni => inStoreAni;

    public void runBattleInternalForceCollectAnimation(Vector2 startPos, bool isBoss, UIObject? targetNode = null, int count = 3) =>
        Drop(Resource.InternalForce, startPos, isBoss, targetNode, count);

    public void runBattleGoldCollectAnimation(UIObject startObj) =>
        Scatter(Resource.Gold, MiddleOf(startObj), MiddleOf(goldNode.iconNode), Burst);

    /// <param name="scope">The size of the burst: 1 and 2 are larger than the default.</param>
    public void runResourceCollectAnimationAsINode(
        Vector2 startXY, Vector2 targetXY, int scope = 0, int resourceType = Resource.Gold, Action? callBack = null)
    {
        // Each scope sets the number of pieces and the radius together: 1 gives 40 within 200,
        // while 0 or an unknown scope gives 20 within 150.
        var (pieces, radius) = scope switch { 1 => (40, 200), 2 => (60, 250), _ => (20, 150) };
        runResourceCollectAnimationDetailAsINode(startXY, targetXY, pieces, radius, resourceType, callBack);
    }

    public string? getSelectedPageByTaskType(int taskType)
    {
        // Only these two task types have a page; others are logged as errors and return null.
        if (taskType is TGGQ or CQBX)
            return taskType == TGGQ ? "empty" : "tab6";

        Log.Error($"getSelectedPageByTaskType no response {taskType}");
        return null;
    }

    public void popupSelectedPageBySpecialTaskType(int taskType)
    {
        // Other task types, or tasks still locked, open nothing and log nothing.
        if (taskType == MRRW && mainData.isTaskUnlock)
            GoToWindow(new TaskWindow());
    }
}
