namespace Game.Core;

/// <summary>
/// Holds the selected element of several, for example a tab. Selecting it again calls it again, unless it implements a comparison.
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
