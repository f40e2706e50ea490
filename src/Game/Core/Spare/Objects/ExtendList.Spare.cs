/*
 * Adds bulk, sorting and search methods to the list; those that alter _list must call Changed
 * afterwards.
 */
namespace Game.Core;

partial class ExtendList<T>
{
    public void AddRange(IEnumerable<T> collection)
    {
        _list.AddRange(collection);
        Changed();
    }

    /// <summary>
    /// Null uses the default order; equal elements may swap places.
    /// </summary>
    public void Sort(IComparer<T>? comparer)
    {
        _list.Sort(comparer);
        Changed();
    }

    public int IndexOf(T item) => _list.IndexOf(item);

    public void CopyTo(T[] array, int arrayIndex) => _list.CopyTo(array, arrayIndex);

    public List<T> FindAll(Predicate<T> match) => _list.FindAll(match);

    public int FindIndex(Predicate<T> match) => _list.FindIndex(match);
}
