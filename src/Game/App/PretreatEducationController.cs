using EducationUI;

namespace Game.App;

/// <summary>
/// Stops the main screen when its scene ends. It is destroyed before the <see cref="EducationController"/>, while everything still
/// exists.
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
