/*
 * Lets code handle any battlefield node without knowing its kind. INodeAction animates nodes by
 * writing alpha, position and scale through it, while kinds such as CCSprite and CCNodeColor
 * override the handle methods, onEnable, onDisable or update to bring their renderer in line with
 * the node's values.
 */
using Engine.Collision;

namespace Game.UI;

/// <summary>
/// An object on the battlefield: a unit, an effect, a picture, or just a position for other nodes. Nodes form a tree: children
/// move, turn, fade and hide with their parent. Positions are units of the field in the parent's space, angles degrees
/// counter-clockwise. Every kind derives from <see cref="CCNode"/>, which documents the members.
/// </summary>
public interface INode : IMortal
{
    event Action? onPositionChanged;
    event Action? onSizeChanged;
    event Action? onRotationChanged;
    event Action? onScaleChanged;
    /// <summary>
    /// Events cannot be overloaded as methods can, so those that pass the node need a name of their
    /// own, while the Add and Remove methods differ only by the callback's type.
    /// </summary>
    event Action<INode>? onPositionChanged1;
    event Action<INode>? onSizeChanged1;
    event Action<INode>? onRotationChanged1;
    event Action<INode>? onScaleChanged1;

    SceneObject go { get; }
    Transform tf { get; }
    bool tfExist { get; }
    int layer { get; set; }
    object? userData { get; set; }
    INode? parent { get; set; }
    INode? prev { get; }
    INode? next { get; }
    bool parentExist { get; }
    bool setParentByStayWorldPosition { get; set; }
    float scale { get; set; }
    float scaleX { get; set; }
    float scaleY { get; set; }
    float rotation { get; set; }
    float radian { get; set; }
    /// <summary>
    /// INodeAction.fadeOut only brings this to 0; the node stays visible and in the tree until
    /// other code hides or removes it.
    /// </summary>
    float alpha { get; set; }
    string? title { get; set; }
    int titleHashCode { get; }
    string zLayer { get; set; }
    int zOrder { get; set; }
    bool visible { get; set; }
    bool paused { get; set; }
    bool cascadeColorEnabled { get; set; }
    bool cascadeOpacityEnabled { get; set; }
    float x { get; set; }
    float y { get; set; }
    /// <summary>
    /// In the parent's space, so a shake from INodeAction without a defaultXY puts the node at its
    /// parent's origin.
    /// </summary>
    Vector2 xy { get; set; }
    float width { get; set; }
    float height { get; set; }
    /// <summary>
    /// A CCSprite sets this to the picture's own size whenever it shows one: 200 pixels at density
    /// 1 and 100 pixels to a unit give 2.
    /// </summary>
    Vector2 size { get; set; }
    Vector2 anchorPoint { get; set; }
    Vector2 velocity { get; set; }
    Rect boundingBox { get; }
    /// <summary>
    /// Set by the kinds in OnCreated; may be null, so check it before use.
    /// </summary>
    Renderer? render { get; set; }
    Color color { get; set; }
    Color displayColor { get; }
    INode[] childrenArray { get; }
    int childrenCount { get; }
    Body? attachBody { get; }
    bool attachBodyExist { get; }

    void onPositionChangedAdd(Action callback);
    void onSizeChangedAdd(Action callback);
    void onRotationChangedAdd(Action callback);
    void onScaleChangedAdd(Action callback);
    void onPositionChangedAdd(Action<INode> callback);
    void onSizeChangedAdd(Action<INode> callback);
    void onRotationChangedAdd(Action<INode> callback);
    void onScaleChangedAdd(Action<INode> callback);
    /// <summary>
    /// Pass the same delegate that was added; a lambda written out a second time is not equal to
    /// the first.
    /// </summary>
    void onPositionChangedRemove(Action callback);
    void onSizeChangedRemove(Action callback);
    void onRotationChangedRemove(Action callback);
    void onScaleChangedRemove(Action callback);
    void onPositionChangedRemove(Action<INode> callback);
    void onSizeChangedRemove(Action<INode> callback);
    void onRotationChangedRemove(Action<INode> callback);
    void onScaleChangedRemove(Action<INode> callback);
    /// <summary>
    /// Only the class that declares an event can raise it, so other code needs these methods.
    /// </summary>
    void onPositionChangedInvoke();
    void onSizeChangedInvoke();
    void onRotationChangedInvoke();
    void onScaleChangedInvoke();

    void initialize();
    void onEnable();
    /// <summary>
    /// CCSprite clears its frameName here. Its setter ignores an equal name, so without this a
    /// reused sprite given the same name would not load its picture again.
    /// </summary>
    void onDisable();
    void onDestroy();

    void cascadeOpacityIfNeeded();
    void updateDisplayedOpacity(float parentOpacity);
    void cascadeColorIfNeeded();
    void updateDisplayedColor(Color parentColor);

    void handleZLayerChanged();
    void handleVisibleChanged();
    void handleContentSizeChanged();
    void handleColorChanged();
    /// <summary>
    /// CCSprite rebuilds its picture here, which also resets size, so stretch a sprite after
    /// setting its anchor.
    /// </summary>
    void handleAnchorPointChanged();
    void handleScaleChanged();

    void addChild(INode child);
    void addChild(INode child, int z);
    void addChild(INode child, string layer, int z);
    void addChild(INode child, int z, string? name);
    void addChild(INode child, string layer, int z, string? name);
    void remove();
    /// <summary>
    /// INodeChild.removeFromParent wraps this with a check that the node still exists, and clears
    /// the caller's reference.
    /// </summary>
    void removeFromParent();
    void removeFromParentAndCleanup(bool cleanup);
    void removeChild(INode? child);
    void removeChild(INode? child, bool cleanup);
    void removeChildByName(string name);
    void removeChildByName(string name, bool cleanup);
    void removeAllChildren();
    void removeAllChildrenWithCleanup(bool cleanup);
    void detachChild(INode child, bool doCleanup);
    void cleanup();

    INode? getChildByName(string name, INode root);
    INode? getChildByHash(int nameHashCode, INode root);
    INode? getChild(string name, bool isRecursive = false);
    /// <summary>
    /// Has no default for isRecursive, unlike the search by name, so callers must state it.
    /// </summary>
    INode? getChild(int nameHashCode, bool isRecursive);

    Vector2 convertToNodeSpace(float x, float y);
    Vector2 convertToNodeSpace(Vector2 vector);
    Vector2 convertToWorldSpace(float x, float y);
    Vector2 convertToWorldSpace(Vector2 vector);
    Vector2 transformPoint(Vector2 pt, INode targetNode);

    void addSortingList();
    void removeSortingList();
    void getSortingList(out INode bi, out INode ei);
    void updateSortingList(ref int sortingOrder);

    void onEnter();
    void onEnterTransitionDidFinish();
    void onExitTransitionDidStart();
    void onExit();

    void iterateBeginUpdate(float dt);
    void iterateUpdate(float dt);
    void iterateMidUpdate(float dt);
    void iterateFixedUpdate(float dt);
    void iterateLateUpdate(float dt);
    void iterateActualUpdate(float dt);
    void beginUpdate(float dt);
    /// <summary>
    /// CCNodeColor rebuilds its mesh here, so a colour set after this call shows only after the
    /// next one.
    /// </summary>
    void update(float dt);
    void midUpdate(float dt);
    void fixedUpdate(float dt);
    void lateUpdate(float dt);
    void actualUpdate(float dt);
}
