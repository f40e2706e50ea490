/*
 * Appends entries to the query's list, keeping repeated ids apart, and empties it.
 */
namespace Messages;

partial class ResourceQuery
{
    public void add(int id, double count) => List.Add(new ResourceCountQuery { Id = id, Count = count });

    public void clear() => List.Clear();
}
