/*
 * Wraps a dictionary and hands out its values as an array that is rebuilt only after a change.
 * Each changing method ends in Changed, which marks the array as outdated and renews Count. The
 * next read of ToValues, or a call of update, then builds a new array. A loop over an array
 * fetched earlier is therefore not disturbed by later changes.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Game.Core;

/// <summary>A dictionary for code that runs every frame: it keeps a snapshot of its values, like <see cref="ExtendList{T}"/>.</summary>
public class ExtendDictionary<TKey, TValue> : IEnumerable<KeyValuePair<TKey, TValue>> where TKey : notnull
{
    public static readonly TKey[] staticKeys = [];
    public static readonly TValue[] staticValues = [];

    private readonly Dictionary<TKey, TValue> _dictionary = [];
    private TValue[] _values = staticValues;
    private bool _needUpdate;

    public int Count { get; private set; }

    /// <summary>
    /// Changes made directly on it bypass Changed: Count keeps its value, and the array needs a
    /// call of updateDictionary.
    /// </summary>
    public Dictionary<TKey, TValue> dictionary => _dictionary;

    public TValue[] ToValues
    {
        get
        {
            update(0);
            return _values;
        }
    }

    public TValue this[TKey key]
    {
        get => _dictionary[key];
        set
        {
            _dictionary[key] = value;
            Changed();
        }
    }

    /// <summary>
    /// The time dt has no influence; without a change the call costs only the check.
    /// </summary>
    public void update(float dt)
    {
        if (!_needUpdate)
            return;

        _needUpdate = false;
        updateDictionary();
    }

    public void updateDictionary() => _values = [.. _dictionary.Values];

    /// <summary>
    /// Throws for a key that already exists, whereas the indexer replaces its value.
    /// </summary>
    public void Add(TKey tKey, TValue tValue)
    {
        _dictionary.Add(tKey, tValue);
        Changed();
    }

    public void Remove(TKey key)
    {
        _dictionary.Remove(key);
        Changed();
    }

    public void Clear()
    {
        _dictionary.Clear();
        Changed();
    }

    public bool ContainsKey(TKey key) => _dictionary.ContainsKey(key);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => _dictionary.TryGetValue(key, out value);

    public TValue? objectValue(TKey key, TValue? defaultValue) => DictionaryConvert.objectValue(_dictionary, key, defaultValue);

    public List<TValue> getValuesList() => [.. _dictionary.Values];

    /// <summary>
    /// Walks the live dictionary, so adding an entry inside the loop makes its next step throw.
    /// </summary>
    public IEnumerator<KeyValuePair<TKey, TValue>> GetEnumerator() => _dictionary.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private void Changed()
    {
        _needUpdate = true;
        Count = _dictionary.Count;
    }
}
