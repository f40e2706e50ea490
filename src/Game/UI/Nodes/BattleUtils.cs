namespace Game.UI;

/// <summary>The visible size of the battlefield. A screen of another shape shows at least the design's width and height.</summary>
public sealed partial class BattleUtils : SingletonData<BattleUtils>
{
    public static float Width = ScreenParams.Width;
    public static float Height = ScreenParams.Height;

    public Vector2 designSize { get; private set; }

    public Rect designRect { get; private set; }

    public Vector2 viewSize { get; private set; }

    public Rect viewRect { get; private set; }

    public Vector2 viewCenter { get; private set; }

    /// <summary>Units of the design for one unit of the view.</summary>
    public float scale { get; private set; } = 1;

    public int zOrderBase { get; private set; }

    /// <summary>Called once the screen's size in pixels is known.</summary>
    public void resetView(float w, float h)
    {
        viewSize = BattleUtilsConvert.toUnitsPerPixel(new Vector2(w, h));
        viewRect = new Rect(0, 0, viewSize.X, viewSize.Y);
        viewCenter = viewSize / 2;
        scale = Math.Max(designSize.X / viewSize.X, designSize.Y / viewSize.Y);
    }

    /// <summary>Does nothing, since the engine sorts by itself.</summary>
    public void refreshZorder(bool force = false, INode? root = null) { }

    protected override void OnInit()
    {
        designSize = BattleUtilsConvert.toUnitsPerPixel(new Vector2(Width, Height));
        designRect = new Rect(0, 0, designSize.X, designSize.Y);
        zOrderBase = 1;
    }
}
