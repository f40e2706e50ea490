/*
 * Shows a particle effect that is loaded by name into the node's object. Setting the name destroys
 * the old effect, loads and scales the new one, and applies the node's layer and visibility to it.
 * The effect's particle systems are kept in a list, which the layer and sorting methods walk
 * through.
 */
namespace Game.UI;

/// <summary>A particle effect on the field.</summary>
public class CCParticleSystem : CCNode
{
    private ParticleSystem? _particle;
    private List<ParticleSystem> _particleChildren = [];
    private string? _particleName;

    /// <summary>Name of the effect's template. Setting another one replaces the effect.</summary>
    public string? particleName
    {
        get => _particleName;
        set
        {
            if (_particleName == value)
                return;

            _particleName = value;
            _particle?.Owner.DestroyNow();
            _particle = string.IsNullOrEmpty(value) ? null : ParticleSystem_Init.Load(value, go);
            _particleChildren = _particle == null ? [] : ParticleScaler.AllOf(_particle.Transform);
            _particle?.Scale(BattleUtilsConvert.pixelsPerUnit / BattleUtils.Instance.scale);
            render = _particle;
            // Walks the list filled above, so it has to come after the load.
            handleZLayerChanged();
            handleVisibleChanged();
        }
    }

    public static CCParticleSystem paticle(string? particleName) => paticle<CCParticleSystem>(particleName);

    public static T paticle<T>(string? particleName, string name = "ParticleSystem") where T : CCParticleSystem, new()
    {
        var made = Spawn<T>(particleName ?? name, name);
        made.particleName = particleName;
        return made;
    }

    public override void handleZLayerChanged()
    {
        foreach (var particles in _particleChildren)
            particles.SortingLayer = zLayer;
    }

    public override void updateSortingList(ref int sortingOrder)
    {
        // Moves the caller's counter on: three systems starting from 7 take 7, 8 and 9, and leave
        // 10 for whatever follows.
        foreach (var particles in _particleChildren)
            particles.SortingOrder = sortingOrder++;
    }

    public override void onExit()
    {
        go.Name = "";
        _particleChildren = [];
        base.onExit();
    }
}
