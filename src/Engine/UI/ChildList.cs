/*
 * Presents the first Count entries of an array as a read-only list, which the indexer and the
 * enumerator both respect, so the array may be longer than the list.
 */
using System.Collections;

namespace Engine.UI;

/// <summary>A snapshot of the children: they may be added and removed while it is enumerated.</summary>
public readonly struct ChildList : IReadOnlyList<UIObject>
{
    private readonly UIObject[] children;

    /// <summary>
    /// The array is kept, not copied: the snapshot holds only while its first count entries are not
    /// overwritten.
    /// </summary>
    internal ChildList(UIObject[] children, int count)
    {
        this.children = children;
        Count = count;
    }

    public int Count { get; }

    public UIObject this[int index] => index < Count ? children[index] : throw new ArgumentOutOfRangeException(nameof(index));

    /// <summary>
    /// Returning the struct itself lets foreach run without boxing; the interface versions below
    /// box it.
    /// </summary>
    public Enumerator GetEnumerator() => new(this);

    IEnumerator<UIObject> IEnumerable<UIObject>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator : IEnumerator<UIObject>
    {
        private readonly ChildList list;
        private int at;

        internal Enumerator(ChildList list)
        {
            this.list = list;
            // Stands before the first child, so MoveNext must succeed before Current is read.
            at = -1;
        }

        public readonly UIObject Current => list.children[at];

        readonly object IEnumerator.Current => Current;

        public bool MoveNext() => ++at < list.Count;

        public void Reset() => at = -1;

        public readonly void Dispose()
        {
        }
    }
}
