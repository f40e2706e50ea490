namespace Game.Core;

/// <summary>
/// A flag that several callers can switch without undoing each other: each adds a vote against the original value and removes it
/// later. The flag returns to its original value when the last vote is gone.
/// </summary>
public sealed class BoolObject
{
    private int _count;

    public BoolObject(bool result = true) => reset(result);

    public event Action<bool>? changeResultEvent;

    public bool originResult { get; private set; }

    /// <summary>Setting it adds or removes a vote, so every change needs its counterpart.</summary>
    public bool result
    {
        get => _count == 0 ? originResult : !originResult;
        set
        {
            var before = result;
            _count += value == originResult ? -1 : 1;
            if (result != before)
                changeResultEvent?.Invoke(result);
        }
    }

    /// <summary>Removes all votes without an event.</summary>
    public void reset(bool result = true)
    {
        originResult = result;
        _count = 0;
    }

    public void clear() => reset(originResult);

    public static implicit operator bool(BoolObject flag) => flag.result;
}
