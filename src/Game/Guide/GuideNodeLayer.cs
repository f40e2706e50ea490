namespace GuideUI;

public enum GuideNodeLayerTouchStatus { Normal, Block }

/// <summary>Darkens the screen around what the tutorial points at, and catches all other touches.</summary>
// TODO: tutorial - its layout, the spotlight and the dialogue
public sealed class GuideNodeLayer : UIComponent
{
    public GuideNodeLayerTouchStatus TouchStatus { get; set; } = GuideNodeLayerTouchStatus.Block;

    public GuideGesturesNode guideGesture { get; } = new();

    public static GuideNodeLayer? CreateInstance() => new();
}

/// <summary>The hand that points.</summary>
// TODO: tutorial
public sealed class GuideGesturesNode
{
    public bool HadGestures { get; set; }

    public bool HadEffect { get; set; }
}
