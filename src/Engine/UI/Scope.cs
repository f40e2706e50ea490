namespace Engine.UI;

/// <summary>
/// A set of event subscriptions and timers that one call removes, so that nobody has to write <c>-=</c>. Every element has a scope,
/// which ends with it.
/// </summary>
public sealed class Scope : IDisposable
{
    private readonly List<Action> undos = [];
    private Dictionary<object, Scope>? parts;
    private bool hasEnded;

    /// <summary>
    /// Records the handlers that <paramref name="subscribe"/> adds to the events and callback lists of <paramref name="source"/>, and removes
    /// them later, lambdas included: <c>Scope.Listen(educationData, it => it.addMailEvent += onAddMail)</c>.
    /// </summary>
    /// <param name="source">With null, nothing happens.</param>
    public void Listen<T>(T? source, Action<T> subscribe) where T : class
    {
        if (source != null && !hasEnded)
            undos.Add(EventFields.Record(source, subscribe));
    }

    /// <summary>
    /// Adds a handler to an element's event, and removes it when the scope is cleared. Suits handlers that are new each time, such as the
    /// lambda on a button of a row.
    /// </summary>
    public void On(UIEvent happening, Action handler)
    {
        happening.Add(handler);
        Defer(() => happening.Remove(handler));
    }

    /// <summary>
    /// The same for a click that pays, or after which the next row moves up under the finger: the second half of a double click does nothing.
    /// </summary>
    public void OnSingleClick(UIEvent clicked, Action handler)
    {
        clicked.Add(HandleFirst);
        Defer(() => clicked.Remove(HandleFirst));

        void HandleFirst(EventContext click)
        {
            if (click.ClickCount <= 1)
                handler();
        }
    }

    /// <summary>Calls the action now, and then once a second of real time.</summary>
    public void EverySecond(Action tick)
    {
        if (hasEnded)
            return;

        AddTimer(1, 0, tick);
        tick();
    }

    /// <param name="tick">Gets the real seconds since the last frame.</param>
    public void EveryFrame(Action<float> tick) => AddTimer(0, 0, () => tick(UITimers.Delta));

    /// <summary>Calls the action once after that many real seconds, unless the scope is cleared before.</summary>
    public void After(float seconds, Action action) => AddTimer(seconds, 1, action);

    /// <summary>Runs the action when the scope is cleared, the latest one first; at once if the scope has ended.</summary>
    public void Defer(Action undo)
    {
        if (hasEnded)
            undo();
        else
            undos.Add(undo);
    }

    /// <summary>
    /// An empty scope within this one, for what is replaced more often than the rest: the open tab, the current season. Asking
    /// again with the same key clears what it held.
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

    /// <summary>Ends the scope that <see cref="Fresh"/> returned for this key.</summary>
    public void Drop(object key)
    {
        if (parts != null && parts.Remove(key, out var part))
            part.Dispose();
    }

    /// <summary>Removes everything. The scope can be used again.</summary>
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
    /// Removes everything and accepts nothing more, so that a late answer can't subscribe for an element that has ended.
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
