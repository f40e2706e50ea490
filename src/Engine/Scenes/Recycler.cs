using System.Numerics;

namespace Engine.Scenes;

/// <summary>
/// Pools scene objects, with a bin for each kind. The pool exists as long as the object that carries it.
/// </summary>
public sealed class Recycler : Component
{
    private const float CullInterval = 10;
    private const int CulledAtOnce = 5;

    /// <summary>Seconds without a request after which a passing bin is removed.</summary>
    private const float LongestRest = 120;

    private static Recycler? current;
    private readonly Dictionary<string, Bin> bins = [];
    private readonly List<Bin> inOrder = [];
    private SceneObject store = null!;
    private float sinceCull;

    /// <summary>The recycler in use, or null: then callers create and destroy their objects themselves.</summary>
    public static Recycler? Current => current.IsAlive() ? current : null;

    public static bool Exists => Current != null;

    public bool HasBin(string name) => bins.ContainsKey(name);

    /// <summary>Adds a bin and fills it. A second bin of the same name is ignored.</summary>
    /// <param name="furnish">Adds the components to a new object.</param>
    /// <param name="prepared">Number of objects that are created now and kept for good. Unused ones beyond it are destroyed, a few at a time.</param>
    /// <param name="passing">Removes the whole bin after minutes without a request, so that its objects free what they refer to.</param>
    public void AddBin(string name, Action<SceneObject> furnish, int prepared = 5, bool passing = false)
    {
        if (HasBin(name))
            return;

        var bin = new Bin(name, furnish, prepared, passing);
        bins.Add(name, bin);
        inOrder.Add(bin);
        for (var i = 0; i < prepared; i++)
            bin.Idle.Push(Make(bin));
    }

    /// <summary>
    /// Returns an active object of that bin, at the top of the scene and not rotated. Everything else is as its last user left it.
    /// </summary>
    public SceneObject? Spawn(string name, Vector2 position = default)
    {
        if (!bins.TryGetValue(name, out var bin))
        {
            Log.Error($"there is no bin '{name}' to spawn from");
            return null;
        }

        bin.Rest = 0;
        SceneObject? spawned = null;
        while (spawned == null && bin.Idle.TryPop(out var idle))
            spawned = idle.Destroyed ? null : idle; // some went down with whatever they were put under
        spawned ??= Make(bin);
        spawned.IsIdle = false;
        spawned.Transform.SetParent(null);
        spawned.Transform.LocalPosition = new Vector3(position, 0);
        spawned.Transform.LocalRotation = 0;
        spawned.SetActive(true);
        return spawned;
    }

    /// <summary>Takes an object back; one that belongs to no bin is destroyed.</summary>
    public void Despawn(SceneObject used)
    {
        if (used.Destroyed || used.IsIdle)
            return;

        if (used.Bin == null || !bins.TryGetValue(used.Bin, out var bin))
        {
            used.Destroy();
            return;
        }

        used.IsIdle = true;
        used.SetActive(false);
        used.Transform.SetParent(store.Transform);
        bin.Idle.Push(used);
    }

    protected override void OnCreated()
    {
        store = new SceneObject("Idle", Owner);
        store.SetActive(false);
        current = this;
    }

    protected override void OnFrame()
    {
        sinceCull += Time.UnscaledDelta;
        if (sinceCull < CullInterval)
            return;

        sinceCull = 0;
        foreach (var bin in inOrder)
        {
            for (var i = 0; i < CulledAtOnce && bin.Idle.Count > bin.Prepared; i++)
                bin.Idle.Pop().DestroyNow();
            bin.Rest += CullInterval;
        }

        for (var i = inOrder.Count - 1; i >= 0; i--)
        {
            if (inOrder[i] is { Passing: true, Rest: > LongestRest })
                RemoveBinAt(i);
        }
    }

    /// <summary>Objects that are still in use are destroyed when they come back, unless the bin has been added again.</summary>
    private void RemoveBinAt(int index)
    {
        var bin = inOrder[index];
        inOrder.RemoveAt(index);
        bins.Remove(bin.Name);
        while (bin.Idle.TryPop(out var idle))
            idle.DestroyNow();
    }

    private SceneObject Make(Bin bin)
    {
        var made = new SceneObject(bin.Name, store) { Bin = bin.Name, IsIdle = true };
        made.SetActive(false);
        bin.Furnish(made);
        return made;
    }

    private sealed record Bin(string Name, Action<SceneObject> Furnish, int Prepared, bool Passing)
    {
        public Stack<SceneObject> Idle { get; } = [];

        /// <summary>Seconds since the last request.</summary>
        public float Rest { get; set; }
    }
}
