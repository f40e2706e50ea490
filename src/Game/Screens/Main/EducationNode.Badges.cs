namespace EducationUI;

public partial class EducationNode
{
    public RedPointManager redPointManager { get; private set; } = null!;

    private void startRedPoint()
    {
        redPointManager = new RedPointManager { mainNode = this };
        redPointManager.start();
    }

    private void stopRedPoint() => redPointManager.stop();
}
