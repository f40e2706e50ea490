namespace Game.UI;

/// <summary>Colour, opacity, visibility, and drawing order.</summary>
public partial class CCNode
{
    private string _zLayer = SortingLayer.Default;
    private int _zOrder;
    private bool _visible = true;
    private bool _cascadeColorEnabled;
    private bool _cascadeOpacityEnabled;
    private Color _color = Color.White;
    private Color _displayColor = Color.White;
    private CCNodeShaderObject? _shaderObject;

    /// <summary>The renderer of the node, if it draws anything.</summary>
    public Renderer? render { get; set; }

    /// <summary>One of <see cref="SortingLayer"/>.</summary>
    public virtual string zLayer
    {
        get => _zLayer;
        set
        {
            _zLayer = value;
            render?.SortingLayer = value;
        }
    }

    /// <summary>The drawing order within the layer, and the order among its siblings.</summary>
    public virtual int zOrder
    {
        get => _zOrder;
        set
        {
            render?.SortingOrder = value;
            if (_zOrder == value)
                return;

            removeSortingList();
            _zOrder = value;
            addSortingList();
        }
    }

    /// <summary>As set by code. The node is only seen if all its parents are visible, too.</summary>
    public virtual bool visible
    {
        get => _visible;
        set
        {
            if (_visible == value)
                return;

            _visible = value;
            handleVisibleChanged();
        }
    }

    public virtual float alpha
    {
        get => _color.A;
        set
        {
            if (value == _displayColor.A)
                return;

            _color = _color.WithAlpha(value);
            _displayColor = _displayColor.WithAlpha(value);
            cascadeOpacityIfNeeded();
            ShowOpacity(_displayColor.A);
        }
    }

    /// <summary>Its alpha is ignored: use <see cref="alpha"/>.</summary>
    public Color color
    {
        get => _color;
        set
        {
            _displayColor = _color = value.WithAlpha(_color.A);
            cascadeColorIfNeeded();
            handleColorChanged();
        }
    }

    /// <summary>Colour and opacity multiplied with those of its parents.</summary>
    public Color displayColor => _displayColor;

    /// <summary>Whether its colour also applies to its children.</summary>
    public virtual bool cascadeColorEnabled
    {
        get => _cascadeColorEnabled;
        set
        {
            _cascadeColorEnabled = value;
            cascadeColorIfNeeded();
        }
    }

    /// <summary>Whether its opacity also applies to its children.</summary>
    public virtual bool cascadeOpacityEnabled
    {
        get => _cascadeOpacityEnabled;
        set
        {
            _cascadeOpacityEnabled = value;
            cascadeOpacityIfNeeded();
        }
    }

    public void cascadeOpacityIfNeeded()
    {
        if (_cascadeOpacityEnabled)
            updateDisplayedOpacity(_parent is { _cascadeOpacityEnabled: true } ? _parent._displayColor.A : 1);
    }

    public void updateDisplayedOpacity(float parentOpacity)
    {
        _displayColor = _displayColor.WithAlpha(_color.A * parentOpacity);
        foreach (var child in _children.ToArray)
            child.updateDisplayedOpacity(_displayColor.A);
        ShowOpacity(_displayColor.A);
    }

    public void cascadeColorIfNeeded()
    {
        if (_cascadeColorEnabled)
            updateDisplayedColor(_parent is { _cascadeColorEnabled: true } ? _parent._displayColor : Color.White);
    }

    public void updateDisplayedColor(Color parentColor)
    {
        _displayColor = (parentColor * _color).WithAlpha(_displayColor.A);
        foreach (var child in _children.ToArray)
            child.updateDisplayedColor(_displayColor);
    }

    public virtual void handleVisibleChanged()
    {
        render?.Enabled = IsShown;
        foreach (var child in _children.ToArray)
            child.handleVisibleChanged();
    }

    public virtual void handleZLayerChanged() { }

    public virtual void handleColorChanged() { }

    protected virtual void ShowOpacity(float opacity)
    {
        if (render != null)
            RendererSetter.setOpacity(render, opacity);
    }

    private bool IsShown => _visible && _parent is not { IsShown: false };
}
