namespace Game.Core;

/// <summary>Creates scene objects with the component of a given type.</summary>
public static partial class GameObjectCreate
{
    public static T create<T>(string name = "")
        where T : Component, new() =>
        new SceneObject(name).Add<T>();

    /// <summary>An object of that kind from the recycler. Null if there is no recycler or it has no such kind.</summary>
    /// <param name="rename">The object's new name; null keeps the old one.</param>
    public static T? createByPrefab<T>(string name, string? rename = null)
        where T : Component
    {
        if (!Recycler.Exists)
            Log.Error($"there is no recycler to take '{name}' from");
        if (Recycler.Current?.Spawn(name) is not { } go)
            return null;

        go.Name = rename ?? go.Name;
        return go.Get<T>();
    }
}
