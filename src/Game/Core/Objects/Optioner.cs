namespace Game.Core;

/// <summary>
/// Holds the chosen one of several, a tab for example. Choosing it again tells it anew, unless it can compare itself.
/// </summary>
public sealed class Optioner<T>(T? initValue = null) where T : class, ISelectable
{
    private T? _value = initValue;

    public T? value
    {
        get => _value;
        set
        {
            if (_value is IEquatable<T> current && current.Equals(value))
                return;

            _value?.onUnselected();
            _value = value;
            value?.onSelected();
        }
    }
}
