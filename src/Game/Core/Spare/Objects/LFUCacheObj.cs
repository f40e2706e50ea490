namespace Game.Core;

/// <summary>
/// A small cache that drops the least used value. A new value starts with the lowest count, so in a full
/// cache it is dropped first unless it is used before the next one is added.
/// </summary>
public sealed class LFUCacheObj<TKey, TValue>
    where TKey : notnull
{
    private readonly int capacity;
    private readonly Dictionary<TKey, CacheNode> dataPool = [];

    // The ring starts and ends here; from here on, the counts never decrease.
    private readonly CacheNode headNode = new();

    public LFUCacheObj(int capacity = 5)
    {
        this.capacity = capacity;
        headNode.prev = headNode.next = headNode;
    }

    public int count => dataPool.Count;

    public bool tryGet(TKey key, out TValue? result)
    {
        if (!dataPool.TryGetValue(key, out var node))
        {
            result = default;
            return false;
        }

        node.visitCount++;
        var last = node;
        while (last.next != headNode && last.next.visitCount <= node.visitCount)
            last = last.next;
        if (last != node)
        {
            Unlink(node);
            LinkAfter(last, node);
        }
        result = node.value;
        return true;
    }

    public TValue? get(TKey key, TValue? defaultValue) => tryGet(key, out var result) ? result : defaultValue;

    public void put(TKey key, TValue value)
    {
        if (capacity == 0)
            return;
        if (dataPool.TryGetValue(key, out var node))
        {
            node.value = value;
            return;
        }

        if (count < capacity)
            node = new CacheNode();
        else
        {
            node = headNode.next;
            Unlink(node);
            dataPool.Remove(node.key);
        }
        node.key = key;
        node.value = value;
        node.visitCount = 0;
        LinkAfter(headNode, node);
        dataPool[key] = node;
    }

    private static void Unlink(CacheNode node)
    {
        node.prev.next = node.next;
        node.next.prev = node.prev;
    }

    private static void LinkAfter(CacheNode place, CacheNode node)
    {
        node.prev = place;
        node.next = place.next;
        place.next.prev = node;
        place.next = node;
    }

    private sealed class CacheNode
    {
        public CacheNode prev = null!;
        public CacheNode next = null!;
        public TKey key = default!;
        public TValue? value;
        public int visitCount;
    }
}
