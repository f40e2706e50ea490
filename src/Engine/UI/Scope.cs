namespace Engine.UI;

/// <summary>
/// Everything that somebody listens to, so that one call takes it all back and nobody writes <c>-=</c>. Every element has one,
/// which ends with it.
/// </summary>
public sealed class Scope : IDisposable
{
    private readonly List<Action> undos = [];
    private Dictionary<object, Scope>? parts;
    private bool hasEnded;

    /// <summary>
    /// Keeps whatever <paramref name="subscribe"/> adds to the events and callback lists of <paramref name="source"/> itself:
    /// <c>Scope.Listen(educationData, it => it.addMailEvent += onAddMail)</c>. Lambdas are taken back like methods.
    /// </summary>
    /// <param name="source">Without one, nothing happens.</param>
    public void Listen<T>(T? source, Action<T> subscribe) where T : class
    {
        if (source != null && !hasEnded)
            undos.Add(EventFields.Record(source, subscribe));
    }

    /// <summary>For a handler that is new each time, such as the lambda on a button of a row.</summary>
    public void On(UIEvent happening, Action handler)
    {
        happening.Add(handler);
        Defer(() => happening.Remove(handler));
    }

    /// <summary>Calls now, and then once a second of real time.</summary>
    public void EverySecond(Action tick)
    {
        if (hasEnded)
            return;

        AddTimer(1, 0, tick);
        tick();
    }

    /// <param name="tick">Gets the real seconds of the frame.</param>
    public void EveryFrame(Action<float> tick) => AddTimer(0, 0, () => tick(UITimers.Delta));

    /// <summary>Calls once after so many real seconds, unless the scope is emptied before.</summary>
    public void After(float seconds, Action action) => AddTimer(seconds, 1, action);

    /// <summary>Runs when the scope is emptied, the latest first; at once if it has ended.</summary>
    public void Defer(Action undo)
    {
        if (hasEnded)
            undo();
        else
            undos.Add(undo);
    }

    /// <summary>
    /// An empty scope within this one, for what is replaced more often than the rest: the open tab, the current season. Asking
    /// with the same key again takes back what it held.
    /// </summary>
    public Scope Fresh(object key)
    {
        if (hasEnded)
            return this;

        parts ??= [];
        if (parts.TryGetValue(key, out var part))
            part.Clear();
        else
            parts[key] = part = new Scope();
        return part;
    }

    /// <summary>Ends the scope that <see cref="Fresh"/> gave for this key.</summary>
    public void Drop(object key)
    {
        if (parts != null && parts.Remove(key, out var part))
            part.Dispose();
    }

    /// <summary>Takes everything back. The scope can be filled again.</summary>
    public void Clear()
    {
        if (parts is { } inner)
        {
            parts = null;
            foreach (var part in inner.Values)
                part.Dispose();
        }

        while (undos.Count > 0)
        {
            var undo = undos[^1];
            undos.RemoveAt(undos.Count - 1);
            Guard.Run(undo, "emptying a scope");
        }
    }

    /// <summary>
    /// Takes everything back, and accepts nothing more: a late answer can't subscribe for an element that has ended.
    /// </summary>
    public void Dispose()
    {
        hasEnded = true;
        Clear();
    }

    private void AddTimer(float seconds, int count, Action action)
    {
        Action own = () => action(); // UITimers knows a timer by its delegate, and two scopes may use the same method
        UITimers.Add(seconds, count, own);
        Defer(() => UITimers.Remove(own));
    }
}
