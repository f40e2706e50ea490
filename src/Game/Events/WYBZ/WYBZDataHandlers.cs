/*
 * Declares the stage passes, each a handler that supplies only names and resource ids to
 * BaseWYBZDataHandler. On init the base enters the handler in WYBZUtils.dataHandlerDict under its
 * module, and startWYBZ in EducationData walks that dictionary to sell the tracks and to unlock
 * the passes.
 */
namespace Game.Events;

// The stage passes. Their rewards and levels are in their configuration.

public sealed class WYBZDataHandler : BaseWYBZDataHandler<WYBZDataHandler>
{
    /// <summary>
    /// Serves as the key in dataHandlerDict and wybzDataRoots and as the name for saving, so it
    /// must be unique: a second pass with the same module would replace the first.
    /// </summary>
    public override string module => "wybz";
    /// <summary>
    /// The base appends "2" for the second track, so "wybz" sells the first and "wybz2" the second.
    /// </summary>
    public override string shopProductType => "wybz";
    /// <summary>
    /// Reaches the configuration root through reloadEduModule once the configuration is loaded.
    /// </summary>
    public override string rewardChannel => RewardChannel.WYBZ;
    public override int activeObj => 112;
    public override int activeObj2 => 113;
}

public sealed class LYBZDataHandler : BaseWYBZDataHandler<LYBZDataHandler>
{
    public override string module => "lybz";
    public override string shopProductType => "lybz";
    public override string rewardChannel => RewardChannel.LYBZ;
    public override int activeObj => 119;
    public override int activeObj2 => 120;
}

/// <summary>
/// startWYBZ captures the module for each sale, so an order for "yybz" or "yybz2" opens a track of
/// this pass alone.
/// </summary>
public sealed class YYBZDataHandler : BaseWYBZDataHandler<YYBZDataHandler>
{
    public override string module => "yybz";
    public override string shopProductType => "yybz";
    public override string rewardChannel => RewardChannel.YYBZ;
    public override int activeObj => 126;
    public override int activeObj2 => 127;
}

/// <summary>
/// The module also prefixes the red point keys in WYBZBadges, which gives this pass its own marks
/// under the shared side button.
/// </summary>
public sealed class QYBZDataHandler : BaseWYBZDataHandler<QYBZDataHandler>
{
    public override string module => "qybz";
    public override string shopProductType => "qybz";
    public override string rewardChannel => RewardChannel.QYBZ;
    public override int activeObj => 135;
    public override int activeObj2 => 136;
}

public sealed class YingYueBZDataHandler : BaseWYBZDataHandler<YingYueBZDataHandler>
{
    public override string module => "yingyuebz";
    public override string shopProductType => "yingyuebz";
    public override string rewardChannel => RewardChannel.YingYueBZ;
    public override int activeObj => 137;
    public override int activeObj2 => 138;
}

/// <summary>
/// The ids 139 and 140 directly follow those of the pass above, but the next pass begins at 142, so
/// ids cannot be worked out from a neighbour.
/// </summary>
public sealed class TJBZDataHandler : BaseWYBZDataHandler<TJBZDataHandler>
{
    public override string module => "tjbz";
    public override string shopProductType => "tjbz";
    public override string rewardChannel => RewardChannel.TJBZ;
    public override int activeObj => 139;
    public override int activeObj2 => 140;
}

public sealed class XYBZDataHandler : BaseWYBZDataHandler<XYBZDataHandler>
{
    public override string module => "xybz";
    public override string shopProductType => "xybz";
    public override string rewardChannel => RewardChannel.XYBZ;
    public override int activeObj => 142;
    public override int activeObj2 => 143;
}

public sealed class ZYBZDataHandler : BaseWYBZDataHandler<ZYBZDataHandler>
{
    public override string module => "zybz";
    public override string shopProductType => "zybz";
    public override string rewardChannel => RewardChannel.ZYBZ;
    public override int activeObj => 144;
    public override int activeObj2 => 145;
}

public sealed class PXBZDataHandler : BaseWYBZDataHandler<PXBZDataHandler>
{
    public override string module => "pxbz";
    public override string shopProductType => "pxbz";
    public override string rewardChannel => RewardChannel.PXBZ;
    public override int activeObj => 146;
    public override int activeObj2 => 147;
}

public sealed class ZRBZDataHandler : BaseWYBZDataHandler<ZRBZDataHandler>
{
    public override string module => "zrbz";
    public override string shopProductType => "zrbz";
    public override string rewardChannel => RewardChannel.ZRBZ;
    public override int activeObj => 148;
    public override int activeObj2 => 149;
}

/// <summary>
/// Like the others, this pass is skipped by startWYBZ while its dataRoot is null, and is then
/// neither sold nor unlocked.
/// </summary>
public sealed class DDBZDataHandler : BaseWYBZDataHandler<DDBZDataHandler>
{
    public override string module => "ddbz";
    public override string shopProductType => "ddbz";
    public override string rewardChannel => RewardChannel.DDBZ;
    public override int activeObj => 150;
    public override int activeObj2 => 151;
}
