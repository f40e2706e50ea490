namespace Game.Core;

/// <summary>
/// One caller's vote on a <see cref="BoolObject"/>; setting the same value twice counts once. Dispose it with the caller, so
/// that its vote is removed.
/// </summary>
public sealed class BoolObjectUnitQuote(BoolObject boolObject) : IDisposable
{
    private bool _result = boolObject.originResult;

    public bool result
    {
        get => _result;
        set
        {
            if (value == _result)
                return;

            _result = value;
            boolObject.result = value;
        }
    }

    public void reset() => result = boolObject.originResult;

    public void Dispose() => reset();
}
