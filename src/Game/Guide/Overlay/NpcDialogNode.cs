namespace GuideUI;

/// <summary>The narrator with her text box. Once shown, it stays from step to step until a step hides it.</summary>
public sealed partial class NpcDialogNode
{
    private bool _isShowIn;

    public void ResetView()
    {
        showInAni.Stop();
        showOutAni.Stop();
        (Alpha, Scale) = (_isShowIn ? 1 : 0, Vector2.One);
    }

    public void PlayShowInAni(Action onComplete) => Turn(true, showInAni, onComplete);

    public void PlayShowOutAni(Action onComplete) => Turn(false, showOutAni, onComplete);

    private void Turn(bool shown, Transition animation, Action onComplete)
    {
        if (_isShowIn == shown)
        {
            onComplete();
            return;
        }

        _isShowIn = shown;
        animation.Play(onComplete);
    }
}
