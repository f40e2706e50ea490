namespace Game.Core;

/// <summary>The partner of this build.</summary>
public static class PartnerUtils
{
    public const PartnerType partnerType = PartnerType.None;
}
