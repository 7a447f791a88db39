/*
 * Types a callback whose single untyped argument may be null.
 */
namespace MurvexHelper;

public delegate void CallbackObject(object? obj);
