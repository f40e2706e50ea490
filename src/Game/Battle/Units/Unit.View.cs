namespace Game.Battle;

/// <summary>The unit's appearance. Its place, size and rotation are those of its node.</summary>
public partial class Unit
{
    private bool _visible;
    private float _opacity = 1;
    private float _opacityRate = 1;
    private bool sortGroupDirty;

    public UnitNode node { get; protected set; } = null!;

    public bool nodeExist { get; protected set; }

    /// <summary>The unit's figure, if it has one.</summary>
    public SkeletonAnimation? sa { get; protected set; }

    /// <summary>
    /// From the place where the unit's figure belongs to where it is drawn, in the unit's space. Hit boxes leave it out of account.
    /// </summary>
    public virtual Vector2 FigureShift => Vector2.Zero;

    /// <summary>From the place where the unit stands to where the player sees it, in the space of the field.</summary>
    public virtual Vector2 SeenAside => Vector2.Zero;

    /// <summary>Where the player sees the unit's feet. Effects that belong to its figure stand here.</summary>
    public Vector2 SeenAt => footCenter + SeenAside;

    public CCSprite? sr { get; protected set; }

    public SpriteRenderer? spriteRenderer { get; protected set; }

    public UnitAnimeType animeType { get; protected set; }

    public INode? parent => nodeExist ? node.parent : null;

    /// <summary>The node to which the unit's node is added.</summary>
    public virtual CCNode parentNode => battleScene.container;

    public virtual bool needDeleteNode => true;

    public virtual bool visible
    {
        get => _visible;
        set
        {
            if (_visible == value)
                return;

            _visible = value;
            if (nodeExist)
                node.visible = value;
            updateLayer();
        }
    }

    public virtual float opacity
    {
        get => _opacity * _opacityRate;
        set
        {
            _opacity = value;
            if (nodeExist)
                node.alpha = _opacityRate * value;
        }
    }

    public float opacityRate
    {
        get => _opacityRate;
        set
        {
            _opacityRate = value;
            opacity = _opacity;
        }
    }

    /// <summary>In the space of the node's parent, like everything below unless it says otherwise.</summary>
    public virtual Vector2 xy
    {
        get => nodeExist ? node.xy : Vector2.Zero;
        set
        {
            if (nodeExist)
                node.xy = value;
        }
    }

    public virtual float scale
    {
        get => nodeExist ? node.scale : 1;
        set
        {
            if (nodeExist)
                node.scale = value;
        }
    }

    /// <summary>Negative while the unit faces left.</summary>
    public virtual float scaleX
    {
        get => nodeExist ? node.scaleX : 1;
        set
        {
            if (nodeExist)
                node.scaleX = value;
        }
    }

    public virtual float scaleY
    {
        get => nodeExist ? node.scaleY : 1;
        set
        {
            if (nodeExist)
                node.scaleY = value;
        }
    }

    public bool isFaceRight => scaleX > 0;

    public float direction => scaleX;

    /// <summary>Rotation in degrees.</summary>
    public virtual float rotation
    {
        get => nodeExist ? node.rotation : 0;
        set
        {
            if (nodeExist)
                node.rotation = value;
        }
    }

    public virtual Vector2 size => nodeExist ? node.size : Vector2.Zero;

    public virtual Vector2 center => xy + new Vector2(0, size.Y / 2);

    // Where the unit stands, where bullets aim, and where hits land. These differ for units with a height.
    public virtual Vector2 footCenter
    {
        get => xy;
        set => xy = value;
    }

    public virtual Vector2 bodyCenter
    {
        get => xy;
        set => xy = value;
    }

    public virtual Vector2 damageCenter
    {
        get => xy;
        set => xy = value;
    }

    public virtual bool needSortGroup => false;

    /// <summary>The object whose parts are drawn together, without other units between them.</summary>
    protected virtual SceneObject SortGroupObject => node.go;

    public virtual int sortGroupSortOrder => 0;

    public SortingGroup? sortGroup { get; private set; }

    public virtual string shaderName => "";

    public Shader? shader { get; private set; }

    public Material? material { get; private set; }

    protected virtual void createNode()
    {
        createUnitNode();
        parentNode.addChild(node);
        switch (animeType)
        {
            case UnitAnimeType.Sprite: createSpriteNode(); break;
            case UnitAnimeType.Skeleton: createSkeletonNode(); break;
            case UnitAnimeType.SpriteRenderer: createSpriteRenderer(); break;
        }
    }

    protected virtual void createUnitNode() => createUnitNode<UnitContactNode>(UnitNode.contactClassName);

    /// <summary>Creates the unit's own node, from the recycler's template with that name.</summary>
    protected void createUnitNode<T>(string template) where T : UnitNode, new()
    {
        node = createUnitNode<T>(template, unitType);
        nodeExist = true;
    }

    /// <summary>Creates a further node for the unit. Contacts with its colliders count as contacts with the unit.</summary>
    public T createUnitNode<T>(string template, string? newName) where T : UnitNode, new()
    {
        var made = UnitNode.Take<T>(template, newName);
        made.unit = this;
        made.cascadeOpacityEnabled = true;
        return made;
    }

    protected virtual void createSpriteNode() { }

    protected virtual void createSkeletonNode() { }

    protected virtual void createSpriteRenderer() { }

    protected virtual void deleteNode()
    {
        if (!nodeExist)
            return;

        node.unit = null;
        nodeExist = false;
        sa = null;
        sr = null;
        spriteRenderer = null;
        if (needDeleteNode)
            node.removeFromParent();
        node = null!;
    }

    /// <returns>Length of the animation in seconds; 0 if the unit has none with that name.</returns>
    public virtual float playAnime(string anime, bool loop) => SkeletonAnimation.SetAnimation(sa, anime, loop);

    /// <summary>The top of the unit's head in the space of a screen element.</summary>
    public virtual Vector2 getHeadXY(UIObject target, Vector2 offset = default) => Vector2.Zero;

    public virtual Vector2 getHeadXY(INode target, Vector2 offset = default) => Vector2.Zero;

    public virtual Vector2 getHurtXY(INode target, Vector2 offset = default) => Vector2.Zero;

    /// <summary>How much the unit's skin adds to its size.</summary>
    public virtual Vector2 getXYBySkinOffset() => Vector2.Zero;

    /// <param name="offset">A point relative to the unit.</param>
    /// <param name="offset2">Subtracted from the result, because screens count downwards.</param>
    public virtual Vector2 getBodyOffsetXY(UIObject target, Vector2 offset, Vector2 offset2 = default) =>
        UIAction.transformPoint(node, offset, target) - offset2;

    /// <param name="offset">A point relative to the unit.</param>
    /// <param name="offset2">Added to the result.</param>
    public virtual Vector2 getBodyOffsetXY(INode target, Vector2 offset, Vector2 offset2 = default) =>
        node.transformPoint(offset, target) + offset2;

    protected void startSortGroup()
    {
        if (!needSortGroup)
            return;

        sortGroup = SortGroupObject.Add<SortingGroup>();
        sortGroup.SortingOrder = sortGroupSortOrder;
        sortGroupDirty = true;
    }

    protected void stopSortGroup()
    {
        if (sortGroup is { Destroyed: false })
            sortGroup.Owner.Remove(sortGroup);
        sortGroup = null;
    }

    protected void startShader()
    {
        if (shaderName.Length == 0 || Shader.Find(shaderName) is not { } found)
            return;

        shader = found;
        material = new Material(found);
    }

    protected virtual void updateShader(float dt) { }
}
