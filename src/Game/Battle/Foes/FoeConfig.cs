/*
 * Groups the settings of one kind of foe. The basic and spine parts exist from construction, while
 * prepareConfig, leave, rage and convert may be null, so a reader must check those before using
 * them.
 */
using Game.Core;

namespace Game.Battle.Foes;

/// <summary>A kind of foe.</summary>
// TODO: foes - configuration
public partial class FoeConfig : NSConfigObject
{
    public FoeBasicConfig basic { get; protected set; } = new();

    public virtual bool isBoss => false;

    public FoePrepareConfig? prepareConfig { get; protected set; }

    public FoeLeaveConfig? leave { get; protected set; }

    public FoeRageConfig? rage { get; protected set; }

    public FoeConvertConfig? convert { get; protected set; }

    /// <summary>Nothing moves it.</summary>
    public bool isStatic { get; protected set; }

    public FoeSpineConfig spine { get; protected set; } = new();
}
