namespace Game.Core;

partial class GameObjectCreate
{
    /// <param name="type">The name under which the component's class is registered.</param>
    public static SceneObject create(string type)
    {
        var go = new SceneObject();
        if (go.Add(type) != null)
            return go;

        go.DestroyNow();
        throw new ArgumentException($"There is no component '{type}'", nameof(type));
    }

    public static T getComponent<T>(SceneObject go)
        where T : Component, new() =>
        go.GetOrAdd<T>();
}
