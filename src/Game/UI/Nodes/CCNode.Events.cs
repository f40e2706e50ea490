/*
 * Keeps two sets of events: plain callbacks, and callbacks that receive the node, so one handler
 * can serve several nodes. The node's setters store the new value, then call the matching Invoke
 * method. Both onEnable and onDisable call clearEvent, so subscribe only after the node is
 * enabled.
 */
namespace Game.UI;

/// <summary>Events for changes of position, size, rotation and scale. Movement by physics raises none.</summary>
public partial class CCNode
{
    public event Action? onPositionChanged;
    public event Action? onSizeChanged;
    public event Action? onRotationChanged;
    public event Action? onScaleChanged;
    public event Action<INode>? onPositionChanged1;
    public event Action<INode>? onSizeChanged1;
    public event Action<INode>? onRotationChanged1;
    public event Action<INode>? onScaleChanged1;

    /// <summary>
    /// Duplicates aren't filtered: a callback added twice runs twice.
    /// </summary>
    public void onPositionChangedAdd(Action callback) => onPositionChanged += callback;

    public void onSizeChangedAdd(Action callback) => onSizeChanged += callback;

    public void onRotationChangedAdd(Action callback) => onRotationChanged += callback;

    public void onScaleChangedAdd(Action callback) => onScaleChanged += callback;

    public void onPositionChangedAdd(Action<INode> callback) => onPositionChanged1 += callback;

    public void onSizeChangedAdd(Action<INode> callback) => onSizeChanged1 += callback;

    public void onRotationChangedAdd(Action<INode> callback) => onRotationChanged1 += callback;

    public void onScaleChangedAdd(Action<INode> callback) => onScaleChanged1 += callback;

    /// <summary>
    /// Takes off one matching subscription and ignores an unknown one. Pass the same delegate as
    /// before, since a newly written lambda won't match.
    /// </summary>
    public void onPositionChangedRemove(Action callback) => onPositionChanged -= callback;

    public void onSizeChangedRemove(Action callback) => onSizeChanged -= callback;

    public void onRotationChangedRemove(Action callback) => onRotationChanged -= callback;

    public void onScaleChangedRemove(Action callback) => onScaleChanged -= callback;

    public void onPositionChangedRemove(Action<INode> callback) => onPositionChanged1 -= callback;

    public void onSizeChangedRemove(Action<INode> callback) => onSizeChanged1 -= callback;

    public void onRotationChangedRemove(Action<INode> callback) => onRotationChanged1 -= callback;

    public void onScaleChangedRemove(Action<INode> callback) => onScaleChanged1 -= callback;

    /// <summary>
    /// The xy setter calls this even if the value is unchanged, so a handler that always sets xy
    /// would recurse without end.
    /// </summary>
    public void onPositionChangedInvoke()
    {
        onPositionChanged?.Invoke();
        onPositionChanged1?.Invoke(this);
    }

    /// <summary>
    /// Runs after handleContentSizeChanged, and only if the size moved by about 0.00001 or more.
    /// </summary>
    public void onSizeChangedInvoke()
    {
        onSizeChanged?.Invoke();
        onSizeChanged1?.Invoke(this);
    }

    public void onRotationChangedInvoke()
    {
        onRotationChanged?.Invoke();
        onRotationChanged1?.Invoke(this);
    }

    /// <summary>
    /// Runs before handleScaleChanged, so handlers still see a pivotOffset based on the old scale.
    /// </summary>
    public void onScaleChangedInvoke()
    {
        onScaleChanged?.Invoke();
        onScaleChanged1?.Invoke(this);
    }

    /// <summary>
    /// Without this, a recycled node would still call its last user's handlers.
    /// </summary>
    public void clearEvent()
    {
        onPositionChanged = onSizeChanged = onRotationChanged = onScaleChanged = null;
        onPositionChanged1 = onSizeChanged1 = onRotationChanged1 = onScaleChanged1 = null;
    }
}
