namespace GuideUI;

public enum GesturesType { Left, Right, Top, Down, LeftOblique }

/// <summary>The pointing hand of the tutorial. Its position is the tip of the finger.</summary>
public sealed partial class GuideGesturesNode
{
    public bool HadGestures { get => gesturesNode.Visible; set => gesturesNode.Visible = value; }

    /// <summary>Whether a ring spreads from the finger at each tap.</summary>
    public bool HadEffect { get => gesturesNode.effectNode.Visible; set => gesturesNode.effectNode.Visible = value; }

    public GesturesType gesturesType
    {
        get;
        set
        {
            field = value;
            gesturesNode.Rotation = value switch
            {
                GesturesType.Left => -90,
                GesturesType.Right => 90,
                GesturesType.Down => 180,
                GesturesType.LeftOblique => -45,
                _ => 0,
            };
        }
    }

    public void PlayAnimation()
    {
        gesturesNode.ani.Stop();
        gesturesNode.ani.Play(times: -1);
    }

    /// <summary>Taps a few times.</summary>
    public void Tap(int times, Action done)
    {
        gesturesNode.ani.Stop();
        gesturesNode.ani.Play(done, times);
    }

    public void PlayStopAni()
    {
        gesturesNode.ani.Stop();
        gesturesNode.effectNode.ani.Stop();
    }

    protected override void OnCreated() => gesturesNode.ani.SetHook("doEffectEvent", gesturesNode.effectNode.Flash);
}

/// <summary>The ring that spreads at a tap of the hand.</summary>
public sealed partial class GesturesEffectNode
{
    public void Flash()
    {
        ani.Stop();
        ani.Play();
    }
}
