using System.Collections;

namespace Game.Core;

/// <summary>
/// A list for code that runs every frame. <see cref="Array"/> is a snapshot that is only renewed after a change: enumerating it
/// allocates nothing, and elements may be added and removed meanwhile.
/// </summary>
public partial class ExtendList<T> : IEnumerable<T>
{
    public static readonly T[] staticArray = [];

    private readonly List<T> _list = [];
    private T[] _array = staticArray;
    private bool _needUpdate;

    /// <summary>If false, <see cref="Array"/> only changes with <see cref="update"/>: it stays the same for a whole frame.</summary>
    public bool autoUpdate { get; set; } = true;

    public int Count { get; private set; }

    /// <summary>The elements themselves. A change made here only shows in <see cref="Array"/> after the next change through this class.</summary>
    public List<T> list => _list;

    public T[] Array => autoUpdate ? ToArray : _array;

    /// <summary>A snapshot that is always up to date.</summary>
    public T[] ToArray
    {
        get
        {
            update(0);
            return _array;
        }
    }

    public T this[int index]
    {
        get => _list[index];
        set
        {
            _list[index] = value;
            Changed();
        }
    }

    public void update(float dt)
    {
        if (!_needUpdate)
            return;

        _needUpdate = false;
        updateArray();
    }

    public void updateArray() => _array = [.. _list];

    public void Add(T item)
    {
        _list.Add(item);
        Changed();
    }

    public void Insert(int index, T item)
    {
        _list.Insert(index, item);
        Changed();
    }

    public bool Remove(T item)
    {
        var removed = _list.Remove(item);
        Changed();
        return removed;
    }

    public void RemoveAt(int index)
    {
        _list.RemoveAt(index);
        Changed();
    }

    public int RemoveAll(Predicate<T> match)
    {
        var removed = _list.RemoveAll(match);
        Changed();
        return removed;
    }

    public void RemoveRange(int index, int count)
    {
        _list.RemoveRange(index, count);
        Changed();
    }

    public void Clear()
    {
        _list.Clear();
        Changed();
    }

    public void Sort(Comparison<T> comparison)
    {
        _list.Sort(comparison);
        Changed();
    }

    public bool Contains(T item) => _list.Contains(item);

    public T? Find(Predicate<T> match) => _list.Find(match);

    /// <summary>Empties the list so that it can be reused.</summary>
    public virtual void Recycle()
    {
        _list.Clear();
        _array = staticArray;
        Count = 0;
        autoUpdate = true;
    }

    public virtual IEnumerator<T> GetEnumerator() => _list.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private void Changed()
    {
        _needUpdate = true;
        Count = _list.Count;
    }
}
