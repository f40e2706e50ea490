namespace Game.UI;

/// <summary>A picture of a UI package on the battlefield, which can be mirrored and partly shown, for example as a progress bar.</summary>
public partial class CCImage : CCPicture
{
    private static readonly Vector2 Middle = new(0.5f);

    private readonly Image _picture = new();

    /// <summary>Size of the picture in units.</summary>
    public Vector2 originSize { get; private set; }

    public float pixelsPerUnit { get; } = BattleUtilsConvert.pixelsPerUnit;

    public override void updateTexture()
    {
        if (frameName == null)
            return;

        _picture.Icon = frameName;
        _picture.Size = UIPackages.GetDesignSize(frameName);
        size = originSize = _picture.Size / pixelsPerUnit;
        UpdatePivotOffset();
    }

    /// <summary>
    /// Moves the object so that the anchor lies on the node's position, since the picture is drawn to the right of and below its object.
    /// </summary>
    public void UpdatePivotOffset()
    {
        var place = xy;
        pivotOffset = new Vector2(-anchorPoint.X, anchorPoint.Y) * originSize * new Vector2(scaleX, scaleY);
        xy = place;
    }

    public override void onEnable()
    {
        base.onEnable();
        anchorPoint = Middle;
    }

    public override void onDisable()
    {
        base.onDisable();
        frameName = null;
    }

    public override void handleColorChanged()
    {
        _picture.Color = color.WithAlpha(1);
        _picture.Alpha = alpha;
    }

    public override void handleAnchorPointChanged() => UpdatePivotOffset();

    public override void handleScaleChanged() => UpdatePivotOffset();

    protected override void OnCreated()
    {
        initialize();
        var renderer = go.GetOrAdd<ElementRenderer>();
        renderer.Element = _picture;
        render = renderer;
        anchorPoint = Middle;
    }

    protected override void ShowOpacity(float opacity) => _picture.Alpha = opacity;
}
