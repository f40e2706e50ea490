using EducationUI;

namespace Game.App;

/// <summary>
/// Stops the main screen when its scene ends. It comes before the <see cref="EducationController"/>, so everything is still
/// there.
/// </summary>
public sealed class PretreatEducationController : Component
{
    private EducationController? eduCtrl;

    public EducationNode? educationNode { get; set; }

    protected override void OnStarted() => eduCtrl = Get<EducationController>();

    protected override void OnDestroyed()
    {
        educationNode?.stop();
        educationNode = null;
        eduCtrl?.RemovePackages();
    }
}
