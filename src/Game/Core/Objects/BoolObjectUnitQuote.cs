namespace Game.Core;

/// <summary>
/// One holder's vote on a <see cref="BoolObject"/>: saying the same twice counts once. Dispose it when the holder goes, so
/// that its vote does not stay behind.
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
