/*
 * Creates the RedPointManager on first use and ties its stop to Scope.
 */
namespace EducationUI;

public partial class EducationNode
{
    public RedPointManager redPointManager => field ??= new RedPointManager { mainNode = this };

    private void startRedPoint()
    {
        redPointManager.start();
        Scope.Defer(redPointManager.stop);
    }
}
