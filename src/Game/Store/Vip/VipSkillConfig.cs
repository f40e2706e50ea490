namespace Game.Store;

/// <summary>What a VIP level gives.</summary>
// TODO: VIP levels
public partial class VipSkillConfig;
