using Engine.Scenes;

namespace Engine.Assets;

/// <summary>A recipe for a scene object that is created many times: the battle camera, the map of a room.</summary>
public sealed class Template
{
    private static readonly Dictionary<string, Template> Known = [];
    private readonly Action<SceneObject> furnish;

    private Template(string path, Action<SceneObject> furnish)
    {
        Path = path;
        this.furnish = furnish;
    }

    public string Path { get; }

    /// <summary>Registers a template under the path by which the game asks for it.</summary>
    /// <param name="furnish">Adds components and children to a new object.</param>
    public static void Register(string path, Action<SceneObject> furnish) => Known[path] = new Template(path, furnish);

    public static Template? Find(string path) => Known.GetValueOrDefault(path);

    public SceneObject Make(SceneObject? parent = null)
    {
        var made = new SceneObject(System.IO.Path.GetFileNameWithoutExtension(Path), parent);
        furnish(made);
        return made;
    }
}
