/*
 * Find looks up rows by id in the configuration root, whose rows are linked by reload once they
 * are loaded.
 */
namespace Game.Battle;

/// <summary>The data rows of all bullets.</summary>
public sealed class BulletDataHandler : SimpleProtoBufConfigHandler<BulletConfigRoot, BulletDataHandler>
{
    public override string module => "bullet";

    /// <summary>
    /// Null without a root or a row of this id.
    /// </summary>
    public static BulletConfig? Find(int id) => Instance.configRoot?.getConfig(id);

    protected override BulletConfigRoot EmptyConfig => new();

    protected override void OnProtobufConfigLoaded(BulletConfigRoot config) => config.reload();
}
