namespace Game.Net;

/// <summary>Where a call stands.</summary>
public enum HttpStatus { None, Prepare, Send, Succ, Fail }
