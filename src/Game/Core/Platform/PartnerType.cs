namespace Game.Core;

/// <summary>Who publishes the game beside its maker.</summary>
public enum PartnerType { None, Publisher1, Cheetah, DouYin }
