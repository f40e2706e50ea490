/*
 * Callers move three counters, directly or through the ByState flags, and each counter's setter
 * derives a flag that is true while the count is above zero. A change of isHidden also resets
 * showTime and updates the attached nodes, while hideUICount has reloadHeadUI apply hideUI to the
 * head displays. startHeadNode and stopHeadNode reset the flags, nodes and events, but
 * startProperty zeroes the hidden and head display counters.
 */
namespace Game.Battle;

/// <summary>
/// Hides the whole unit, the displays over its head, or its damage numbers. Each has a counter, so it stays hidden until every
/// caller has shown it again. The unit's current state counts as one caller.
/// </summary>
public partial class HealthUnit
{
    private int _hiddenCount;
    private int _hideUICount;
    private int _hideDamageCount;
    private bool _isHidden;
    private bool _hiddenByState;
    private bool _hideUIByState;
    private bool _hideDamageByState;

    public event Action<bool>? hiddenChangedEvent;

    public event Action<bool>? hideUIChangedEvent;

    public event Action<bool>? hideDamageChangedEvent;

    /// <summary>Nodes that are visible exactly while the unit is, such as its shadow.</summary>
    public ExtendList<INode> hiddenNodes { get; private set; } = [];

    public bool isHidden
    {
        get => _isHidden;
        set
        {
            if (_isHidden == value)
                return;

            _isHidden = value;
            showTime = 0;
            hiddenChangedEvent?.Invoke(value);
            foreach (var hidden in hiddenNodes.Array)
                hidden.visible = !value;
        }
    }

    /// <summary>
    /// Pair each decrease with an earlier increase: from -1, the next increase only reaches 0 and
    /// the unit stays shown.
    /// </summary>
    public int hiddenCount
    {
        get => _hiddenCount;
        set
        {
            _hiddenCount = value;
            isHidden = value > 0;
        }
    }

    public bool hiddenByState
    {
        set => hiddenCount += Vote(ref _hiddenByState, value);
    }

    public bool hideUI { get; set => Watched.Set(ref field, value, hideUIChangedEvent); }

    public int hideUICount
    {
        get => _hideUICount;
        set
        {
            if (_hideUICount == value)
                return;

            _hideUICount = value;
            hideUI = value > 0;
            // Must follow the assignment of hideUI, which reloadHeadUI reads to decide whether the
            // top display is visible.
            reloadHeadUI();
        }
    }

    public bool hideUIByState
    {
        set => hideUICount += Vote(ref _hideUIByState, value);
    }

    public bool hideDamage { get; set => Watched.Set(ref field, value, hideDamageChangedEvent); }

    public int hideDamageCount
    {
        get => _hideDamageCount;
        set
        {
            _hideDamageCount = value;
            hideDamage = value > 0;
        }
    }

    public bool hideDamageByState
    {
        set => hideDamageCount += Vote(ref _hideDamageByState, value);
    }

    public void increaseHidden() => hiddenCount++;

    public void decreaseHidden() => hiddenCount--;

    public void increaseHideUI() => hideUICount++;

    public void decreaseHideUI() => hideUICount--;

    public void increaseHideDamage() => hideDamageCount++;

    public void decreaseHideDamage() => hideDamageCount--;

    public void addHiddenNode(INode n)
    {
        if (hiddenNodes.Contains(n))
            return;

        hiddenNodes.Add(n);
        // The isHidden setter reaches nodes only when its value changes, so a node added in
        // between takes the current state here.
        n.visible = !isHidden;
    }

    public void removeHiddenNode(INode n)
    {
        if (hiddenNodes.Remove(n))
            n.visible = true;
    }

    /// <summary>
    /// The velocity removed here is not restored by show().
    /// </summary>
    public virtual void hide()
    {
        hideUICount++;
        hiddenCount++;
        removeLinearVelocity();
        visible = false;
    }

    public virtual void show()
    {
        visible = true;
        hiddenCount--;
        hideUICount--;
    }

    /// <returns>The change of the counter.</returns>
    protected static int Vote(ref bool vote, bool value)
    {
        // Repeated values count once: setting true, true, false returns 1, 0, -1, which leaves the
        // counter where it began.
        if (vote == value)
            return 0;

        vote = value;
        return value ? 1 : -1;
    }

    private void startHiddenNodes()
    {
        // Written to the fields, so the counters don't move. A flag left true would make the next
        // true return 0 from Vote and hide nothing.
        _hiddenByState = false;
        _hideUIByState = false;
        hiddenNodes = [];
    }

    private void stopHiddenNodes()
    {
        hideUIChangedEvent = null;
        hiddenChangedEvent = null;
        hideDamageChangedEvent = null;
        hiddenNodes = [];
    }
}
