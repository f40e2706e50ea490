namespace Game.Core;

/// <summary>
/// A flag that several can switch without undoing each other: each casts a vote against the original value and takes it back
/// later, and the flag returns when the last vote is gone.
/// </summary>
public sealed class BoolObject
{
    private int _count;

    public BoolObject(bool result = true) => reset(result);

    public event Action<bool>? changeResultEvent;

    public bool originResult { get; private set; }

    /// <summary>Writing it is a vote, not an assignment: every vote wants its counterpart.</summary>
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

    /// <summary>Forgets all votes without telling anybody.</summary>
    public void reset(bool result = true)
    {
        originResult = result;
        _count = 0;
    }

    public void clear() => reset(originResult);

    public static implicit operator bool(BoolObject flag) => flag.result;
}
