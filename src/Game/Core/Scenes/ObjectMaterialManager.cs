namespace Game.Core;

/// <summary>A pool of materials for objects with shaders of their own.</summary>
public sealed class ObjectMaterialManager : Singleton<ObjectMaterialManager>
{
    private const int count = 50;
    private readonly Shader _defaultShader = Shader.Find(Shader.Sprites)!;
    private readonly Queue<Material> _materials = [];

    public string defaultShaderName => _defaultShader.Name;

    public Material popMaterial() => _materials.TryDequeue(out var material) ? material : new Material(_defaultShader);

    /// <summary>The material keeps its shader and values; its next user sets his own.</summary>
    public void pushMaterial(Material material) => _materials.Enqueue(material);

    public Shader? getShader(string name) => Shader.Find(name);

    protected override void OnCreated()
    {
        base.OnCreated();
        for (var i = 0; i < count; i++)
            pushMaterial(new Material(_defaultShader));
    }

    protected override void OnDestroyed()
    {
        _materials.Clear();
        base.OnDestroyed();
    }
}
