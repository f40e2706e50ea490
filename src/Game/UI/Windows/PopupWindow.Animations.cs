namespace Game.UI;

/// <summary>The opening and closing animations of windows. They run on real time.</summary>
public abstract partial class PopupWindow<T>
{
    private const float Leap = 800;
    private const float Overshoot = 140;

    private Tween? opening;

    /// <summary>Duration of the last opening in seconds.</summary>
    public float DoShowAnimationTime { get; private set; }

    protected override void DoShowAnimation()
    {
        if (HadPopupAni)
            ShowAnimation(OnShown);
        else
            OnShown();
    }

    protected virtual void ShowAnimation(Action callback)
    {
        PlayOpening();
        switch (windowAniType)
        {
            case WindowAniType.Small:
                SmallShowAnimation(callback);
                break;
            case WindowAniType.Middle:
                MiddleShowAnimation(callback);
                break;
            case WindowAniType.Full:
                FullShowAnimation(callback);
                break;
            default:
                NormalShowAnimation(callback);
                break;
        }
    }

    protected void PlayOpening()
    {
        if (PopupWindowSFX != null)
            GameSoundManager.playSFX(PopupWindowSFX);
    }

    protected virtual void NormalShowAnimation(Action callback) => PopUp(callback);

    protected virtual void SmallShowAnimation(Action callback) => PopUp(callback);

    protected virtual void FullShowAnimation(Action callback) => PopUp(callback);

    protected virtual void MiddleShowAnimation(Action callback)
    {
        SetPivot(0.5f, 0.5f);
        var place = Y;
        (Scale, Alpha, Y) = (new Vector2(0.35f), 0, place + Leap);
        var leap = UIAction.createSequence(this)
            .Wait(7 / 30f).Call(MiddleShowAnimationHook).Wait(0.1f)
            .Append(UITweenConvert.scaleTo(this, Vector2.One, 1 / 6f))
            .Join(UITweenConvert.moveYTo(this, place, 1 / 6f))
            .Insert(1 / 6f, UITweenConvert.fadeTo(this, 1, 1 / 6f))
            .Insert(1 / 6f, UITweenConvert.scaleTo(this, new Vector2(1.03f), 1 / 6f))
            .Insert(1 / 6f, UITweenConvert.moveYTo(this, place - Overshoot, 1 / 6f));
        OpenAfter(leap, callback);
    }

    /// <summary>Called when it becomes visible.</summary>
    protected virtual void MiddleShowAnimationHook() { }

    protected override void DoHideAnimation()
    {
        switch (windowAniType)
        {
            case WindowAniType.Small:
                SmallDoHideAnimation();
                break;
            case WindowAniType.Middle:
                MiddleDoHideAnimation();
                break;
            case WindowAniType.Full:
                FullDoHideAnimation();
                break;
            default:
                NormalDoHideAnimation();
                break;
        }
    }

    protected virtual void NormalDoHideAnimation() => Shrink();

    protected virtual void SmallDoHideAnimation() => Shrink();

    protected virtual void FullDoHideAnimation() => Shrink();

    protected virtual void MiddleDoHideAnimation()
    {
        var place = Y;
        if (PopupManager.Instance.GetSecondWindow() == null)
            Backdrop.FadeTo(0, 1 / 6f, delay: 1 / 6f);
        CloseAfter(UIAction.createSequence(this)
            .Append(UITweenConvert.scaleTo(this, new Vector2(1.05f), 1 / 6f))
            .Join(UITweenConvert.moveYTo(this, place - Overshoot, 1 / 6f))
            .Append(UITweenConvert.fadeTo(this, 0, 1 / 6f))
            .Join(UITweenConvert.scaleTo(this, new Vector2(0.35f), 1 / 6f))
            .Join(UITweenConvert.moveYTo(this, place + Leap, 1 / 6f)));
    }

    /// <summary>Completes the opening when the sequence has ended.</summary>
    protected void OpenAfter(TweenSequence sequence, Action callback)
    {
        opening = sequence;
        DoShowAnimationTime = sequence.Duration;
        sequence.OnCompleted = callback;
    }

    /// <summary>Removes the window when the sequence has ended for any reason.</summary>
    protected void CloseAfter(TweenSequence sequence)
    {
        opening?.Stop(); // it may be closed before it is open
        sequence.OnCompleted = sequence.OnStopped = HideImmediately;
    }

    private void PopUp(Action callback)
    {
        SetPivot(0.5f, 0.5f);
        (Scale, Alpha) = (new Vector2(0.6f), 0);
        OpenAfter(UIAction.createSequence(this)
            .Append(UITweenConvert.scaleTo(this, new Vector2(1.05f), 1 / 6f))
            .Join(UITweenConvert.fadeTo(this, 1, 1 / 6f).WithEase(Ease.OutQuart)) // what lies behind it soon no longer shows through
            .Append(UITweenConvert.scaleTo(this, Vector2.One, 0.125f)), callback);
    }

    private void Shrink() => CloseAfter(UIAction.createSequence(this)
        .Append(UITweenConvert.scaleTo(this, new Vector2(0.6f), 0.125f))
        .Join(UITweenConvert.fadeTo(this, 0, 0.125f)));
}
